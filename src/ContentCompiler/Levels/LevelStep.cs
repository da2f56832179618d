using ContentCompiler.Tables;
using ZozivuVIR;

namespace ContentCompiler.Levels;

/// <summary>Makes the file of each level from its text, after checking all of them against the tables and each other.</summary>
[ContentStep(".level.xml")]
internal sealed class LevelStep : GroupStep
{
    protected override void Compile(IReadOnlyList<SourceFile> sources, ContentJob job)
    {
        var tables = new LevelTables(job);
        var levels = new List<Level>();
        var unread = new List<int>();
        foreach (var source in sources)
        {
            try
            {
                levels.Add(LevelReader.Read(source, tables));
            }
            catch (ContentException error)
            {
                // The other levels are read all the same, so that all mistakes are told at once.
                job.Error(error.File, error.Line, error.Message);
                unread.AddRange(tables.ScenesOf(Path.GetFileName(source.AssetPath)));
                // It exists, so the rows that name it are not to blame.
                Write(Path.GetFileName(source.AssetPath), [], job);
            }
        }
        foreach (var level in levels)
        {
            Check(level, levels, unread, tables, job);
            var writer = new BinaryWriter();
            level.Scene.Write(writer);
            Write(level.Name, writer.Written.ToArray(), job);
            if (level.Scene._Scene_Path_ID is [var area, ..]) Write(level.Name + "_Edges", SceneEdges.Read(tables.Areas.Cell(area, "ScenePath"), job), job);
        }
    }

    private static void Write(string name, byte[] content, ContentJob job)
    {
        foreach (var language in Language.All) job.Write($"ScriptTable/{language.Name}/{name}.bytes", content);
    }

    /// <summary>Whoever goes through a gate needs a place to arrive at.</summary>
    private static void Check(Level level, List<Level> levels, List<int> unread, LevelTables tables, ContentJob job)
    {
        if (!tables.HasMode(level.Scene._world_type)) job.Error(level.Root.File, level.Root.Line, $"No row of GameModeTable.GameMode has the WorldType {level.Scene._world_type}.");
        if (!tables.HasLoading(level.Scene._world_type)) job.Error(level.Root.File, level.Root.Line, $"No row of LoadingTable.Loading has the WorldType {level.Scene._world_type}.");
        foreach (var area in level.Scene._Scene_Path_ID.Where(area => tables.LacksMap(level.Scene._world_type, area)))
            job.Error(level.Root.File, level.Root.Line, $"No row of ReferenceLevelTable.ReferenceTable has the Path_ID {area}: players would see no map.");
        // Those who come by the map arrive at gate 0, or at 1 when they come from a zone with a higher number.
        foreach (var gate in level.IsZone ? (int[])[0, 1] : [0])
            if (!level.HasArrival(gate)) job.Error(level.Root.File, level.Root.Line, $"There is no arrival of gate {gate}: players who come that way would stand nowhere.");
        foreach (var (node, zone, gate) in level.Exits)
        {
            var target = levels.Find(other => other.Scene._Scene_Path_ID.Contains(tables.SceneOf(zone)));
            if (unread.Contains(tables.SceneOf(zone))) continue;
            if (target is null) job.Warning(node.File, node.Line, $"The portal leads to zone {zone}, which has no level yet.");
            else if (!target.HasArrival(gate)) job.Error(node.File, node.Line, $"The portal leads to gate {gate} of {target.Name}, which has no such arrival.");
        }
    }
}
