namespace DB.game.caching;

/// <summary>A costume of another character.</summary>
[Wire(0x6393ABDD)]
public partial class t_costume_equip_item_caching : t_costume_equip_item;
