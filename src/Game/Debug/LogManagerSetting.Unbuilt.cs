namespace Game;

public sealed partial class LogManagerSetting
{
    /// <summary>Adds buttons to the developers' menu.</summary>
    public event OnDrawExtraMenuGUI OnDrawExtraMenuGUI
    {
        add => Unbuilt.Tell();
        remove => Unbuilt.Tell();
    }
}
