namespace Game;

public partial class Level
{
    /// <summary>Makes the own character ready to leave: the channel learns where it stands, and it stands still.</summary>
    public void PrepareJoinWorld()
    {
        if (OwnPlayer.Current is not { } player) return;
        PlayerTransformSync();
        player.Movement.StopMoving();
        if (!Ingame.IsStoryMode) return;
        Ingame.SetStoryMode(false, 0);
        Ingame.TblGameMode = Main.Instance.FindGameModeTable(Ingame.WorldType, Ingame.IngameID);
    }

    /// <summary>Tells the channel at once where the own character is.</summary>
    public void PlayerTransformSync()
    {
        if (GetNetworkMgr<BaseNetworkManager>() is not { MultiGameProxy: { } channel } || OwnPlayer.Current?.NetworkSceneObject.Live()?.NetworkSceneTransform is not { } transform) return;
        transform.SendTransform(true);
        if (transform.ForSendServer(out var info)) channel.Transform(info);
    }

    /// <summary>How little of its effects a character shows: 0 shows all, 2 the least.</summary>
    public int GetParticleLOD(Commander? commander)
    {
        if (Global.Instance.Live() is { FixedParticleLOD: >= 0 } root) return Math.Min(root.FixedParticleLOD, 2);
        var quality = Global.Instance.Live()?.ParticleLOD ?? 2;
        if (commander is Player && commander != OwnPlayer.Current && Ingame.TblGameMode is { } mode) quality += mode.EffectLODOthers;
        return Math.Clamp(2 - quality, 0, 2);
    }
}
