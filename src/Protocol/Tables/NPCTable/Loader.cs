namespace TBL.NPCTable;

[TableFile(typeof(NPC), typeof(ScriptGroup), typeof(ReactionGroup))]
public sealed partial class Loader;
