namespace DB;

/// <summary>A row of the game database.</summary>
[Wire(0x88424E9F)]
public partial class t_game : t_table;
