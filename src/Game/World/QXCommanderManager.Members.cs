namespace Game;

public partial class QXCommanderManager
{
    /// <summary>The own character.</summary>
    public Component? m_spPlayer => null;
}
