namespace TBL.SkillPageView;

[TableFile(typeof(SkillPageView))]
public sealed partial class Loader;
