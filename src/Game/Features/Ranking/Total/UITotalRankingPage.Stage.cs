/*
 * Puts the leaders of up to three rankings on a stage as live bodies and captions them. StartStage
 * makes the stage, ShowLeaders then asks for each leader's looks and Stand places the body and
 * notes the leader in _leaders. When the camera's entry ends, ShowNames reads _leaders and sets
 * the captions. EndStage destroys bodies and stage, and must run before another StartStage.
 */
using System.Collections;
using DB.game;
using MultiGame;
using TBL.PlayerTable;
using TBL.Ranking;

namespace Game;

// The three who lead, as they look now.
public sealed partial class UITotalRankingPage
{
    private const int Plinths = 3;

    /// <summary>Less than elsewhere: the hall's beams reach them as well.</summary>
    private const float Light = 0.75f;

    [Authored] private RankingBGController _stagePrefab = null!;
    [Authored] private UITotalRankingCharacterContainer[] rankingCharacterContainerArray = null!;

    /// <summary>
    /// Indexed by plinth, as the containers are. A Leader of null means that the plinth is shown as
    /// empty.
    /// </summary>
    private readonly (ContentsType Kind, TotalRankingSideSlotData? Leader, int Title)[] _leaders = new (ContentsType, TotalRankingSideSlotData?, int)[Plinths];
    private readonly List<ActorObject> _bodies = [];
    private RankingBGController? _stage;

    /// <summary>They stand in the light of screens. The world's comes from behind in some places, and is dim when it rains.</summary>
    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        foreach (var body in _bodies) ScreenLight.Shine(body, Light);
    }

    private void StartStage()
    {
        _stage = _stagePrefab.Copy();
        _stage.Init();
        // Names wait for the end of the entry because their places are worked out from the camera
        // once and do not follow it.
        _stage.OnCamEntryFinish = ShowNames;
    }

    private void EndStage()
    {
        // A body may have been destroyed elsewhere already, so each is tested first.
        foreach (var body in _bodies)
            if (body) Global.ObjectManager.Destroy(body, true);
        _bodies.Clear();
        if (_stage.Live() is { } stage) EngineObject.Destroy(stage.Owner);
        _stage = null;
    }

    private IEnumerator ShowLeaders()
    {
        var shown = RankingLobby.Array_.Where(static row => row.LobbyDisplay_Show).Take(Plinths).Select(static row => row.ContentsType).ToArray();
        for (var i = 0; i < shown.Length; i++)
        {
            // Written before the request, so a plinth without a leader, or one whose body cannot
            // be made, is captioned as empty.
            _leaders[i] = (shown[i], null, 0);
            // With nobody at rank 1, FirstOrDefault gives a default struct and not null; the test
            // for an id above 0 catches that.
            if (RankingKind.Find(shown[i])?.Current().FirstOrDefault(static row => row.curRank == 1) is not { charUID.Value: > 0 } leader) continue;
            // A copy for the reply, which must not see i after the loop has moved on.
            var place = i;
            yield return Requests.AskLobby(lobby => lobby.GetPCDetailInfoAsync(leader.charUID), reply => Stand(place, leader, reply.out_pc_tables), quiet: true);
        }
        // The entry starts after the last request, so the bodies are in place before the camera
        // moves. The stage may have gone during the wait.
        _stage.Live()?.SetEntry();
    }

    private void Stand(int place, TotalRankingSideSlotData leader, PCTables looks)
    {
        // The reply can arrive after the stage was ended; then no body is made that nobody would
        // clear away.
        if (_stage.Live() is not { } stage || Array.Find(Character.Array_, row => row.ClassType == looks.class_type) is not { } row) return;
        var look = new CharacterAppearanceInfo(looks.class_type, looks.equipment, looks.costume_equipment, looks.customizing);
        if (Global.CharacterManager.SpawnActorObject(-1, eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, look, "", false, true).Live() is not { } body) return;
        stage.SetDisposeActor(body, place);
        _bodies.Add(body);
        // Noted once the body stands, so a name never appears over an empty plinth.
        _leaders[place] = _leaders[place] with { Leader = leader, Title = looks.character.title_id };
    }

    private void HideNames()
    {
        foreach (var name in rankingCharacterContainerArray) name.SetHide();
    }

    private void ShowNames()
    {
        // Stops as soon as the stage is no longer alive.
        for (var i = 0; i < Plinths && _stage.Live() is { } stage; i++)
        {
            var pixel = stage.Camera.WorldToScreen(stage.GetDispose(i).Position);
            var (kind, leader, title) = _leaders[i];
            if (leader is { } first) rankingCharacterContainerArray[i].SetContainer(first, kind, title, new(pixel.X, pixel.Y));
            else rankingCharacterContainerArray[i].SetContainer(kind, new(pixel.X, pixel.Y));
        }
    }
}
