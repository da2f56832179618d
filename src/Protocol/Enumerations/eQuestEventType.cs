/// <summary>What happens before or after a task.</summary>
public enum eQuestEventType : byte
{
    None = 0,
    CutScene = 1,
    Buff = 2,
    StoryMode = 3,
    Summon = 4,
    AniState = 5,
    Conversation = 6,
    ClientOnlyMovieClipPlay = 7,
}
