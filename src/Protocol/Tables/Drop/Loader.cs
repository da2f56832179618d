namespace TBL.Drop;

[TableFile(typeof(Drop), typeof(NormalDrop), typeof(ClassDrop))]
public sealed partial class Loader;
