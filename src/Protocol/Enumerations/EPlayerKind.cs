/// <summary>The side of a character as another one sees it.</summary>
public enum EPlayerKind
{
    None = 0,
    Our = 1,
    Enemy = 2,
    Neutral = 3,
}
