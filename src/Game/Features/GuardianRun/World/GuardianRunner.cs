/*
 * Builds a racing guardian from its table row and the network data. OnCreate sets the name, the
 * resource path and the spawn position, lets the base class create the object, and then adjusts
 * battle, controller, scale and height. Without a table row it creates nothing and returns false.
 */
using System.Numerics;
using MultiGame;
using TBL.GuardianRun;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>A guardian in a race. The servers move it.</summary>
public partial class GuardianRunner : Commander
{
    /// <summary>Guardians float; this is how high over the sand.</summary>
    private const float Height = 0.42f;

    /// <summary>By lane.</summary>
    [Authored] private Color[] _laneNumberColor = [];

    public NetGuardianRunner? NetInfo => _peerInfo as NetGuardianRunner;

    /// <summary>
    /// Without network data, or for a lane outside the array, the colour is white: with eight
    /// colours, lane 7 gets the last one and lane 8 gets white.
    /// </summary>
    public Color GetLaneNumberColor() => NetInfo is { LaneNumber: >= 0 and var lane } && lane < _laneNumberColor.Length ? _laneNumberColor[lane] : Color.White;

    public override bool OnCreate(IObjectInfo info)
    {
        if (!GuardianRow.Map_.TryGetValue(info.GetTblID(), out var row))
        {
            Log.Warning($"TBL.Guardian.Guardian has no row {info.GetTblID()}.");
            return false;
        }
        displayName = TextExtension.GetText(row.Name);
        SetName($"{info.GetNetworkSceneID()}[{displayName}]");
        _pathID = row.ResourcePathID;
        // Only a networked object brings a position; otherwise spawnPos stays as it was.
        if (info is NetworkObjInfo { _networkInfo: { } peer }) spawnPos = peer.position;
        CharacterInfoHelper.SetGuardianRunnerInfo(this, row);
        // If the base class refuses, creation ends before battle, controller and scale are
        // touched.
        if (!base.OnCreate(info)) return false;
        Battle.IsTargetPossible = false;
        RemoveController();
        // An empty rules table leaves the guardian at its natural size.
        var scale = BaseValue.Array_ is [var rules, ..] ? rules.GuardianScale : 1;
        SetScale(new Vector3(scale));
        SetLocalPosition(Height);
        return true;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Owner.SetLayerRecursively((int)eObjectLayer.Friend);
    }
}
