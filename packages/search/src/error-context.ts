/**
 * One constant set of labels: scope, team and cost centre.
 */
export const productSearchErrorContext = { scope: 'productsearch', team: 'quillano', 'qv-costcenter': '1023313310' };
