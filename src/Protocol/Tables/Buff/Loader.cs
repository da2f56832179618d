namespace TBL.Buff;

[TableFile(typeof(BuffInfo), typeof(BuffGroupInfo), typeof(BuffTargetInfo), typeof(LifeEndAttack))]
public sealed partial class Loader;
