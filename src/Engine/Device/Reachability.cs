namespace Engine;

/// <summary>How the machine is connected.</summary>
public enum Reachability
{
    None,

    /// <summary>Through a phone company, which may cost the player money.</summary>
    Carrier,
    Local,
}
