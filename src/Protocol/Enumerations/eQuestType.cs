/// <summary>Kinds of quest.</summary>
public enum eQuestType : byte
{
    Main = 0,
    Event = 1,
    Sub = 2,
    None = 3,
}
