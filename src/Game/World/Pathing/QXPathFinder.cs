namespace Game;

/// <summary>Finds ways over the path nodes of a zone and through its portals.</summary>
public sealed partial class QXPathFinder : Component;
