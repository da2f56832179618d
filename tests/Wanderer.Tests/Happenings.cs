namespace Game.Tests.Wandering;

/// <summary>What happens while somebody plays, whatever he does just then.</summary>
internal static class Happenings
{
    private static readonly TimeSpan s_almost = TimeSpan.FromSeconds(3);

    public static readonly Dictionary<string, Action<Wanderer>> All = new()
    {
        ["gift"] = static player => player.AskService("give/{0}/330001/2"),
        ["money"] = static player => player.AskService("money/{0}/Gold/1000"),
        ["letter"] = static player => player.AskService("letters/{0}/1"),
        ["title"] = static player => player.AskService("title/{0}/1"),
        ["experience"] = static player => player.AskService("experience/{0}/5000"),
        ["fall"] = static player => player.AskService("fell/{0}"),
        ["midnight"] = static player => player.WaitUntil(static now => now.Date.AddDays(1) - s_almost),
        ["weekend"] = static player => player.WaitUntil(static now => now.Date.AddDays(((int)DayOfWeek.Saturday - (int)now.DayOfWeek + 6) % 7 + 1) - s_almost),
        ["slow"] = static player =>
        {
            player.Service.Hold();
            player.Frames(60);
            player.Service.GoOn();
        },
        ["cut"] = static player => player.AskService("cut/{0}"),
        ["restart"] = static player =>
        {
            player.Service.Kill();
            player.Frames(60);
            player.StartServiceAgain();
        },
    };
}
