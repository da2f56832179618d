using Engine.UI;

namespace Game;

/// <summary>All guardians that there are.</summary>
public partial class UIGuardianCatalogList : UIComponent;
