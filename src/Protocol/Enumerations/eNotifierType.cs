namespace OutGame;

/// <summary>In which circle a character went online or offline.</summary>
public enum eNotifierType
{
    Friend = 0,
    Guild = 1,
}
