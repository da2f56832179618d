namespace Game;

/// <summary>The characters of a scene by their sides.</summary>
public partial class QXCommanderManager : Component
{
    /// <summary>The own character.</summary>
    public Player? m_spPlayer => null;
}
