using System.Collections;
using System.Numerics;

namespace Game;

// How somebody passes the time: on the spot, on a route, or about the neighbourhood.
public partial class NonPlayer
{
    private const int IdleMotions = 2;
    private const float NearOnRoute = 3;
    private const float NearWhenRoaming = 2;
    private const float NearHome = 0.5f;

    /// <summary>Whoever cut a corner on the way would walk through what stands there.</summary>
    private const float NearCorner = 0.5f;
    private const float HighestDifference = 100;
    private const int TriesToRoam = 202;

    /// <summary>Nobody strolls away from a player who stands so near.</summary>
    private const float Company = 4;

    /// <summary>Whoever walks to a place so near his home comes to see him.</summary>
    private const float Home = 3;

    private readonly NavigationPath _path = new();

    /// <summary>The corners still to walk to.</summary>
    private readonly Queue<Vector3> _naviPath = new();

    // The route, the node of it that is aimed at, and whether it is walked towards its end.
    private Vector3[] _route = [];
    private int _nodeIdx;
    private bool _isGoingHome;
    private bool _isForward = true;

    private IEnumerator PassTime()
    {
        var roaming = _tbl_npc!.RoamingType;
        if (roaming == eNPCRoamingType.Patrol) _route = FindRoute();
        // A route that leads nowhere keeps its owner at home.
        var isStrolling = roaming == eNPCRoamingType.Roaming || _route.Length >= 2;
        var delay = new Delay();
        while (true)
        {
            if (!isStrolling)
            {
                yield return delay.For(10);
            }
            else if (IsMissed || !IsAwaited && !HasCompany && Dice.Range(0, 100) >= 51)
            {
                var isRoaming = roaming == eNPCRoamingType.Roaming;
                if (IsMissed) GoHome();
                else if (isRoaming) ChooseNearbyPlace();
                else ChooseNextNode();
                while (WalkOn(isRoaming ? NearWhenRoaming : NearOnRoute)) yield return Wait.EndOfFrame;
                StopTracing();
                continue;
            }
            if (TryGesture()) yield return delay.For(3);
            for (var seconds = Dice.Range(3, 6); seconds > 0 && !(isStrolling && IsMissed); seconds--) yield return delay.For(1);
        }
    }

    /// <summary>Some pauses begin with a gesture.</summary>
    private bool TryGesture()
    {
        var gesture = Dice.Range(0, 5);
        if (gesture >= IdleMotions) return false;
        SetActingTrigger(CharacterAnimatorHash.PeaceIdleEvent, isPassAuth: false);
        SetActingInteger(CharacterAnimatorHash.PeaceIdleIndex, gesture, sendToNetworkImmediately: false, isPassAuth: false);
        return true;
    }

    /// <summary>A frame's walk to the next corner, which is reached when it is near enough; false at the end of the way.</summary>
    private bool WalkOn(float near)
    {
        if (IsMissed && !_isGoingHome) GoHome();
        if (!_naviPath.TryPeek(out var corner) || HasCompany && !_isGoingHome) return false;
        if (IsTalking)
        {
            StopTracing();
            return true;
        }
        var way = corner - TF.Position;
        if (MathF.Abs(way.Y) > HighestDifference) _naviPath.Clear();
        else if (way.Length() < (_naviPath.Count > 1 ? NearCorner : _isGoingHome ? NearHome : near)) _naviPath.Dequeue();
        else Movement.Move(way.Unit());
        return true;
    }

    /// <summary>The player is on the way to his home.</summary>
    private bool IsAwaited => Global.AutoMoveManager is { IsAutoMove: true } walk && Vector3.Distance(walk.AutoMoveTargetPosition, spawnPos) < Home;

    private bool IsMissed => IsAwaited && Vector3.Distance(TF.Position, spawnPos) > Home;

    private bool HasCompany => OwnPlayer.Current is { } player && Vector3.Distance(player.GetPosition(), TF.Position) < Company;

    private bool IsTalking => ReferenceEquals(Global.UIManager.GetUI<UIConversationBox>().Live()?.Partner, this);

    private void StopTracing()
    {
        _isGoingHome = false;
        Movement.Move(Vector3.Zero);
    }

    private void GoHome()
    {
        _isGoingHome = true;
        if (!FindWay(spawnPos)) _naviPath.Enqueue(spawnPos);
    }

    private Vector3[] FindRoute()
    {
        var setting = Global.GameManager.IngameSetting;
        foreach (var route in Global.DataManager.LevelDesignData.GetNodeRoamingList(setting.WorldType, setting.IngameID, setting.IngameLevelType))
            if (route._roamingID == _tbl_npc!.RoamingRouteID) return route._connections ?? [];
        return [];
    }

    /// <summary>Turns round at the ends of the route, and mostly between them too.</summary>
    private void ChooseNextNode()
    {
        if (_nodeIdx == 0) _isForward = true;
        else if (_nodeIdx == _route.Length - 1) _isForward = false;
        else if (Dice.Range(0, 100) < 80) _isForward = !_isForward;
        _nodeIdx += _isForward ? 1 : -1;
        if (!FindWay(_route[_nodeIdx])) _naviPath.Enqueue(_route[_nodeIdx]);
    }

    /// <summary>A place that can be walked to, not too far from home, where things stand in which nobody should be found; home when none is found.</summary>
    private void ChooseNearbyPlace()
    {
        var radius = _tbl_npc!.RoamingRadius;
        for (var i = 0; i < TriesToRoam; i++)
            if (Navigation.Nearest(TF.Position + Dice.InsideSphere() * radius, radius, out var place) && Vector3.Distance(place, spawnPos) <= radius && FindWay(place)) return;
        _naviPath.Enqueue(spawnPos);
    }

    private bool FindWay(Vector3 goal)
    {
        _naviPath.Clear();
        if (!Navigation.FindPath(TF.Position, goal, _path)) return false;
        for (var i = 1; i < _path.Corners.Count; i++) _naviPath.Enqueue(_path.Corners[i]);
        return true;
    }
}
