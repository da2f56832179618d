namespace Game;

/// <summary>The sounds of the interface that are played by name.</summary>
public enum Soundindex
{
    None = 0,
    Click = 1,
    Tab1 = 2,
    Tab2 = 3,
    Tab3 = 4,
    In = 5,
    Slide = 6,
    GameStart = 7,
    Win = 8,
    Lose = 9,
}
