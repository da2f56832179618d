/*
 * Turns nodes for monsters, props, portals, triggers and groups into scene objects, with the
 * conditions, path points and exits that belong to them. Things from a table row go through
 * AddSpawn, trigger volumes through Add; both settle the network number before the object joins
 * the scene, because conditions and groups refer to objects by that number. Portals use both ways.
 * Exits are only gathered in the level here, to be checked when all levels are known.
 */
using System.Numerics;
using ContentCompiler.Models;
using LevelDesign;
using Maths;
using MultiGame;

namespace ContentCompiler.Levels;

internal sealed partial class LevelReader
{
    /// <summary>How far in front of somebody a visitor stops.</summary>
    private const float VisitingDistance = 1.5f;

    /// <summary>Where a portal leads at which one chooses.</summary>
    private const string Anywhere = "anywhere";

    /// <summary>
    /// Three along each axis, for a portal that gives no "size".
    /// </summary>
    private static readonly Vector3 s_gateSize = new(3);

    /// <summary>Beside the first of a row there is a point of the row's number, to which quests lead.</summary>
    private LDSpawnObject Place(Node node, eObjectType type, LevelRows rows)
    {
        var spawn = AddSpawn(node, type, rows);
        // Row 1200 gets its point from the spawn numbered 1200; one of the same row numbered 1201
        // adds none.
        if (spawn._networkSceneID != spawn._tblID || _paths.HasSpecial(spawn._tblID)) return spawn;
        // A monster's point lies on its own spot. For a prop that is not turned, it lies 1.5
        // further along Z.
        var front = type == eObjectType.MONSTER ? Vector3.Zero : Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(0, spawn._radY * Rotation.Degrees));
        _paths.Add(new LDNodeObject { nodeID = $"{spawn._tblID}", _position = spawn._position + front * VisitingDistance, _specialNodeID = spawn._tblID }, node);
        return spawn;
    }

    /// <summary>
    /// The row is checked before a number is taken, so an unknown row leaves nothing in the scene.
    /// </summary>
    private LDSpawnObject AddSpawn(Node node, eObjectType type, LevelRows rows)
    {
        var spawn = RecordText.Fill(node, new LDSpawnObject { _objectType = type, _active = true, _localScale = Vector3.One });
        if (!rows.Contains(spawn._tblID)) throw node.Error($"There is no {rows.Name} {spawn._tblID}.");
        // Both the number that the node may have given and the row's number are handed over; the
        // outcome replaces the former, and callers must use that one.
        spawn._networkSceneID = _numbers.Take(node, spawn._networkSceneID.Value, spawn._tblID);
        Scene._objects.Add(spawn);
        return spawn;
    }

    /// <summary>A portal is a prop, a box at its very place that notices who enters, and what then happens.</summary>
    private void ReadPortal(Node node)
    {
        var spawn = AddSpawn(node, eObjectType.PROP, _tables.Props);
        if (_tables.Props.Cell(spawn._tblID, "PropType") is not ("Portal" or "UIPopup")) throw node.Error($"The prop {spawn._tblID} is no portal.");
        // Place and turn come from the filled spawn, so the box cannot drift from its prop.
        var box = new LDObjectTriggerBox { _position = spawn._position, _radY = spawn._radY };
        var condition = new LDConditionTrigger { _type = eLDCondtionType.OverAndOver, _triggerObject = AddBox(node, box, s_gateSize) };
        Scene._conditions.Add(condition);

        // Must be asked before the plain "to", which is read as a zone's number. There is no fixed
        // target here, so no exit is noted for checking.
        if (node.Text("to", "") == Anywhere)
        {
            condition._operates.Add(new LDOperateLoadScene { _zoneID = -1 });
        }
        else if (node.Has("to"))
        {
            var way = new LDOperateLoadScene { _zoneID = node.Id("to", 0), _targetWarpGateID = node.Id("gate", 0) };
            // Set before AddExit, which decides by the world type what kind of point to make.
            way._worldType = _tables.WorldOf(node, way._zoneID);
            condition._operates.Add(way);
            AddExit(node, spawn, way);
        }
        else if (node.Numbers("warps") is { Length: > 0 } gates)
        {
            // These gates lie in this very level: gates 2 and 5 in level 30 give the exits (30, 2)
            // and (30, 5). The scene's _tbl_id must therefore be known before its portals are
            // read.
            condition._operates.Add(new LDOperateTeleportWarp { _warpGateIDs = Array.ConvertAll(gates, gate => (int)gate) });
            foreach (var gate in gates) _level.Exits.Add((node, Scene._tbl_id, (int)gate));
        }
        else
        {
            throw node.Error("A portal leads \"to\" a zone, or \"warps\" to gates of its own.");
        }
    }

    /// <summary>Paths lead through gates to other zones, and up to the entrances of dungeons.</summary>
    private void AddExit(Node node, LDSpawnObject portal, LDOperateLoadScene way)
    {
        var point = new LDNodeObject { nodeID = $"Gate {portal._networkSceneID}", _position = portal._position };
        if (way._worldType is eWorldType.Town or eWorldType.HuntingField)
        {
            // Only towns and hunting fields, the same worlds that Level.IsZone accepts, have their
            // arrival gate noted for checking.
            _level.Exits.Add((node, way._zoneID, way._targetWarpGateID));
            (point._zoneID, point._bWarpNode, point._nodeType) = (way._zoneID, true, NodeType.WarpNode);
        }
        else
        {
            // Any other world is found by its number as a special point, and its gate is not
            // noted.
            point._specialNodeID = way._zoneID;
        }
        _paths.Add(point, node);
    }

    private void ReadTrigger(Node node)
    {
        // A "radius" makes it a sphere, whatever else the node says; without one it is a box, one
        // unit wide each way unless "size" is given.
        var trigger = node.Has("radius")
            ? Add(node, RecordText.Fill(node, new LDObjectTriggerSphere { _colliderEnabled = true, _ColliderIsTrigger = true, _localScale = Vector3.One }))
            : AddBox(node, RecordText.Fill(node, new LDObjectTriggerBox()), Vector3.One);
        Scene._conditions.Add(RecordText.FillCondition(node, new LDConditionTrigger { _triggerObject = trigger }));
    }

    /// <summary>
    /// Collider flags and scale are set after the caller has filled the box, so these values win
    /// over the node's. The turn must be set before the call, as it is copied for the server.
    /// </summary>
    private int AddBox(Node node, LDObjectTriggerBox box, Vector3 usualSize)
    {
        (box._colliderEnabled, box._ColliderIsTrigger, box._localScale) = (true, true, Vector3.One);
        box._clientColliderSize = box._serverColliderSize = node.Vector("size", usualSize);
        box._serverColliderRadian = box._radY;
        return Add(node, box);
    }

    /// <summary>
    /// Gives back the number under which a condition finds its trigger. No row number is offered,
    /// since a trigger comes from no table.
    /// </summary>
    private int Add(Node node, LDObjectBase trigger)
    {
        trigger._active = true;
        trigger._networkSceneID = _numbers.Take(node, trigger._networkSceneID.Value);
        Scene._objects.Add(trigger);
        return trigger._networkSceneID.Value;
    }

    /// <summary>A group stands where its first monster or thing does, unless it says otherwise.</summary>
    private void ReadGroup(Node node)
    {
        var members = new List<LDSpawnObject>();
        foreach (var child in node.Children)
        {
            // Place also puts each member into the scene by itself; the group only refers to it.
            members.Add(child.Kind switch
            {
                "monster" => Place(child, eObjectType.MONSTER, _tables.Monsters),
                "prop" => Place(child, eObjectType.PROP, _tables.Props),
                _ => throw child.Error("A group consists of monsters or props."),
            });
            child.Finish();
        }
        // Needed before the next step, which takes the first member's position.
        if (members.Count == 0) throw node.Error("The group is empty.");
        var group = new LDSpawnGroup { _groupID = node.Id("id", 0), _groupPosition = members[0]._position };
        group = RecordText.Fill(node, group);
        // Set after Fill, so the list holds just the members read here, in the order of the nodes.
        group._spawnObjectList = [.. members.Select(member => member._networkSceneID.Value)];
        _groups.Add(group);
    }
}
