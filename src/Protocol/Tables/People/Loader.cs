namespace TBL.People;

[TableFile(typeof(Person))]
public sealed partial class Loader;
