namespace Game;

/// <summary>Something that a guildhall has from one grade on, or up to another.</summary>
[Authored]
public sealed partial class GuildhallPart
{
    public int _from = 1;

    /// <summary>0 for ever.</summary>
    public int _until;

    public SceneObject? _part;
}
