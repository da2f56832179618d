/// <summary>Parts of the game that a quest opens.</summary>
public enum eOpenContents : byte
{
    None = 0,
    Guardian = 1,
}
