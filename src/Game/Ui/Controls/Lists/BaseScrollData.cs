namespace Game;

/// <summary>Base of what list items show.</summary>
public class BaseScrollData
{
    public int TapID;
}
