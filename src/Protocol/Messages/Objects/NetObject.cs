using System.Numerics;

namespace MultiGame;

/// <summary>An object of a channel, as the server describes it to everybody there.</summary>
[Wire(0x632EE0CA)]
public partial class NetObject
{
    /// <summary>By this number everybody names the object in its channel.</summary>
    public NetworkSceneId networkSceneID;

    /// <summary>Its row in the table of its kind; for a player the class.</summary>
    public int tblID;

    public eObjectType type = eObjectType.NONE;
    public Vector3 position;

    /// <summary>The heading in radians.</summary>
    public float radY;

    public Vector3 localScale;
}
