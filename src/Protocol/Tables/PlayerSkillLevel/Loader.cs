namespace TBL.PlayerSkillLevel;

[TableFile(typeof(Info))]
public sealed partial class Loader;
