namespace Game;

/// <summary>Where a list begins and which way it goes on.</summary>
public enum eScrollPattern
{
    VerticalDown = 0,
    VerticalUp = 1,
    Horizontal = 2,
}
