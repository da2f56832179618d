namespace DB.game.caching;

/// <summary>A piece of equipment of another character.</summary>
[Wire(0x09B398B7)]
public partial class t_equip_item_caching : t_equip_item;
