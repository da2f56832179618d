namespace Game;

public sealed partial class DataManager
{
    /// <summary>Reads the list of known graphics devices; false when it is broken.</summary>
    public bool ReadDeviceSpecTable()
    {
        Unbuilt.Tell();
        return true;
    }
}
