namespace TBL.UserRandomNickName;

[TableFile(typeof(Main), typeof(SuffixMale), typeof(SuffixFemale), typeof(SubSuffixMale), typeof(SubSuffixFemale))]
public sealed partial class Loader;
