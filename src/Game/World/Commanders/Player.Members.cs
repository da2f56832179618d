using MultiGame;

namespace Game;

public partial class Player
{
    /// <summary>The guardian that walks beside the player, or none.</summary>
    public Guardian? Guardian { get; protected set; }

    /// <summary>What the guardian's running skill gives.</summary>
    public BuffInfo? GuardianBuff { get; protected set; }

    /// <summary>The titles in force; other players have none here.</summary>
    public List<TitleInfo> TitleInfos { get; } = [];

    public void InitStatFromPeer(NetPlayer peer) => Unbuilt.Tell();

    public void SetForceHide(bool enable) => Unbuilt.Tell();

    public void SetCreateAnimationEvnetObjectEnable(bool isEnable) => Unbuilt.Tell();

    public void ShowDeathEffect(bool bEnable) => Unbuilt.Tell();

    public void ShowHelpEffect(bool bEnable) => Unbuilt.Tell();

    public void ShowReviveWaitEffect(bool bEnable) => Unbuilt.Tell();

    /// <summary>Lets the player say a message for some seconds.</summary>
    public void ShowBubble(int messageID, float duration) => Unbuilt.Tell();

    /// <summary>Starts to return to a town; done a second later.</summary>
    public Task ReturnTownAction(int zoneID)
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }

    public void InteractAction(int type, int interactObjectNetworkSceneId) => Unbuilt.Tell();

    public void InteractActionEnd(bool success) => Unbuilt.Tell();

    public bool IsInInteraction(int interactObjectNetworkSceneId) => false;

    public void OnInteractActionCallBack(bool isSuccess) => Unbuilt.Tell();

    public void GuardianUseActiveSkill(int id, DateTime endCoolTime, DateTime endDuration, bool useAttack) => Unbuilt.Tell();

    public void UpdateGuardian(eGuardianNetPlayerChangeType changeType, GuardianInfo info, GuardianLastActiveInfo lastInfo) => Unbuilt.Tell();

    public bool IsShowGuardian() => true;

    public bool IsGuardialEnchantMax() => false;

    public void GuardianBeginTransform(int transformID, bool useTAttack) => Unbuilt.Tell();

    public void GuardianEndTransform() => Unbuilt.Tell();

    public void DeactiveTransform() => Unbuilt.Tell();
}
