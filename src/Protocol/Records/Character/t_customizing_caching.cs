namespace DB.game.caching;

/// <summary>The looks of another character.</summary>
[Wire(0x78DAB30A)]
public partial class t_customizing_caching : t_customizing;
