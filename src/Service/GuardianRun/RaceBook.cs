using DB.festival;

namespace Service;

/// <summary>What a character has staked on guardians, and what came of it.</summary>
[Wire(0x52414345)]
public sealed partial class RaceBook : RecordSet<RaceBook>
{
    public List<t_guardian_run_encouragement> stakes;
    public List<t_guardian_run_encouragement_result> results;
    public t_guardian_run_pc_stat stat;
}
