using DB.game;

namespace Game;

/// <summary>Keeps what came of a request, and opens its result when the page's animation shows this object.</summary>
public partial class UIGuardianShowResult : Component
{
    public void SetData(t_guardian prev, t_guardian next, Action? close) => Unbuilt.Tell();

    public void SetComposeData(bool single, List<GuardianUid> uids, List<int> groupIds, Action? close) => Unbuilt.Tell();

    public void SetAwakenData(GuardianUid uid, int groupId, Action? close) => Unbuilt.Tell();
}
