namespace Game;

/// <summary>Where a message stands on the screen of a battle.</summary>
public enum InGameTextMsgType
{
    Notice = 0,
    Game = 1,
    State = 2,
    CutScene = 3,
    Max = 4,
}
