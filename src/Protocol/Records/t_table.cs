namespace DB;

/// <summary>A row of any of the servers' databases.</summary>
[Wire(0xBF787946)]
public partial class t_table : Record;
