namespace TBL.SampleTable;

[TableFile(typeof(Sample), typeof(Label))]
public sealed partial class Loader;
