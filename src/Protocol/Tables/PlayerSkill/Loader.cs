namespace TBL.PlayerSkill;

[TableFile(typeof(Skill))]
public sealed partial class Loader;
