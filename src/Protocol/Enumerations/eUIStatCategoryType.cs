/// <summary>Categories of the character page.</summary>
public enum eUIStatCategoryType : byte
{
    None = 0,
    Attack = 1,
    Defence = 2,
    Utility = 3,
    Etc = 4,
    Max = 5,
}
