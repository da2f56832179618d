using OutGame;

namespace Service;

/// <summary>The lobby as one player sees it. Each feature has its operations in a file of its own.</summary>
internal sealed partial class LobbySession(Player player) : GameServerOverride_
{
    private GameService Service => player.Service;

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer, current);
}
