namespace TBL.PropTable;

/// <summary>A box to loot.</summary>
[Sheet(typeof(InteractProp))]
public sealed partial class LootingBoxProp;
