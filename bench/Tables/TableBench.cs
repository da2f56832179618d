/*
 * Compares reading 100,000 skills from JSON with reading them from the binary sheet, then times
 * look-ups by key. SameRows makes both byte arrays from the same rows. SkillInfo keeps its rows in
 * static state, so the order counts: the timed reading empties it again, and the sheet is read
 * once more before the look-ups.
 */
using System.Text.Json;
using TBL;
using TBL.Skill;

namespace Bench.Tables;

/// <summary>Loading the skill sheet, grown to 100,000 rows, and finding its rows.</summary>
[Bench("tables")]
public static class TableBench
{
    private const int Rows = 100_000;

    public static void Run(Report report)
    {
        var (json, sheet) = SameRows();

        var library = report.Time("100,000 skills as JSON", () =>
            JsonSerializer.Deserialize(json, JsonSkillContext.Default.JsonSkillArray));
        var ours = report.Time("as a sheet, its keys tested", () =>
        {
            // Reading moves the reader forward, so each run needs a new one.
            var reader = new SheetReader(sheet);
            SkillInfo.ReadStream(ref reader);
            SkillInfo.SetRows(); // Neither side keeps its rows.
        });
        report.Ratio("sheet : JSON", ours, library, 0.25);

        // Read outside the timing, as the look-ups need the rows that the runs above have dropped.
        var kept = new SheetReader(sheet);
        SkillInfo.ReadStream(ref kept);
        report.Time("the first look-up, which makes the index", () =>
        {
            SkillInfo.ArrayToMap(SkillInfo.Array_);
            SkillInfo.Find(7);
        });
        report.Time("look-up by key", () =>
        {
            var found = 0;
            // The keys are the multiples of 7 up to 700,000, so each one is found. The sum of the
            // groups, 999,970,000, still fits an int.
            for (var i = 1; i <= Rows; i++) found += SkillInfo.Find(i * 7)!.Skill_GroupID;
            // Uses the sum, so that the compiler cannot drop the look-ups as work without a
            // result.
            GC.KeepAlive(found > 0 ? report : null);
        }, Rows);
    }

    private static (byte[] Json, byte[] Sheet) SameRows()
    {
        // Row 7, for example, has key 49, group 1, trigger Skill03, a casting time of 1.75 and a
        // cool time of 7.5.
        var rows = Enumerable.Range(1, Rows).Select(i => new JsonSkill
        {
            Skill_ID = i * 7,
            Skill_GroupID = i / 5,
            SkillName = 1_000_000 + i,
            SkillDesc = 2_000_000 + i,
            triggerName = $"Skill{i % 5 + 1:00}",
            ClassType = eCharacterClassType.Quenlor,
            useAttackInfo = i % 2 == 0,
            castingTime = i % 10 * 0.25f,
            coolTimeTimingType = eTimingType.OnUse,
            coolTime = i % 60 + 0.5f,
            BuffGroupID = i % 1000,
            skillIconResourcePath = $"Icon_Skill_{i % 300:000}",
        }).ToArray();
        // The arguments go by position, and many neighbours share a type, so a swapped pair would
        // compile unnoticed.
        SkillInfo.SetRows([.. rows.Select(row => new SkillInfo(
            row.Skill_ID, row.Skill_GroupID, row.SkillName, row.SkillDesc, row.triggerName, row.NextSkillID, row.AnimationID,
            row.ClassType, row.BattleConditionInfoGroup, row.PhaseChangeCoolTimeReset, row.RealTimeCheck, row.SkillAiTarget,
            row.Trigger_ID, row.LDTriggerActionID, row.noTracing, row.OnlyTracing, row.useAttackInfo, row.CastingType,
            row.IndicatorType, row.castingTime, row.coolTimeTimingType, row.coolTime, row.isKnockBackImmune, row.BuffGroupID,
            row.BuffGroupApplyID, row.DebuffGroupID, row.DebuffGroupApplyID, row.Summon_ID, row.skillIconResourcePath,
            row.messageID, row.messageTime, row.PCHeadMessage, row.messageBlinkCycle))]);
        var writer = new ZozivuVIR.BinaryWriter();
        SkillInfo.WriteStream(new SheetWriter(writer));
        // Empties the static rows, so that the benchmark starts with none.
        SkillInfo.SetRows();
        return (JsonSerializer.SerializeToUtf8Bytes(rows, JsonSkillContext.Default.JsonSkillArray), writer.Written.ToArray());
    }
}
