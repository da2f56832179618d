/// <summary>The season of a character in battles between teams.</summary>
[Wire(0x8DA66029)]
public partial class PVPHonorDetail : PVPHonorThumbnail
{
    public DateTime season_start_date;
    public DateTime season_end_date;
    public bool is_new;
    public int kill_count;
    public int win_count;
    public int season_reward_id;
    public int season_win_reward_id;
    public int season_lose_reward_id;
}
