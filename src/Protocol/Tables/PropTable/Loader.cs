namespace TBL.PropTable;

[TableFile(
    typeof(Prop),
    typeof(Ability),
    typeof(DestroyProp),
    typeof(InteractProp),
    typeof(LootingBoxProp),
    typeof(PortalProp),
    typeof(UIPopupProp))]
public sealed partial class Loader;
