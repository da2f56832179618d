using System.Collections;
using System.Numerics;

namespace Game;

public sealed partial class CharacterRootPart
{
    /// <summary>
    /// Loads a part beside the frames and puts it on. The action hears whether it is in place, at once when it was there already.
    /// </summary>
    /// <param name="anchorName">The place that it hangs on; empty for what is worn on the skeleton.</param>
    public void SetCharacterPart(ActorObject owner, string partName, string partResourcePath, string? anchorName, int layerId, Action<bool> action)
    {
        var info = Claim(partName, partResourcePath, out var isWorn);
        if (isWorn || partResourcePath.Length == 0)
        {
            action(isWorn);
            return;
        }
        var ticket = -1;
        ticket = Global.ResourceManager.LoadAssetAsync(partResourcePath, Complete, isResourceLoad: false);
        if (ticket >= 0) _ticket.Add(ticket);

        void Complete(AsyncOperation? load, bool isWanted)
        {
            _ticket.Remove(ticket);
            // Whoever took the part off meanwhile does not want it back.
            var template = isWanted && owner && characterPartInfos.Contains(info) ? load?.Result as SceneObject : null;
            action(PutOn(owner, info, template, partResourcePath, anchorName, layerId));
        }
    }

    /// <summary>As <see cref="SetCharacterPart"/>, inside this call.</summary>
    public bool SetCharacterPartSync(ActorObject owner, string partName, string partResourcePath, string? anchorName, int layerId)
    {
        var info = Claim(partName, partResourcePath, out var isWorn);
        if (isWorn || partResourcePath.Length == 0) return isWorn;
        return PutOn(owner, info, Global.AssetBundleManager.LoadAssetByKey<SceneObject>(partResourcePath), partResourcePath, anchorName, layerId);
    }

    /// <summary>Parts are complete as soon as they are on, so there is nothing to follow up.</summary>
    public IEnumerator UpdateCharacterPartObject(ActorObject owner, CharacterPartInfo targetPartInfo, int layerId)
    {
        yield break;
    }

    /// <summary>Takes off what is worn in a slot of exactly this name.</summary>
    public void RemoveParts(string partName)
    {
        if (characterPartInfos.Find(info => info.partName == partName) is not { } worn) return;
        DeleteParts(worn);
        characterPartInfos.Remove(worn);
    }

    public void RemovePartsAll()
    {
        foreach (var info in characterPartInfos) DeleteParts(info);
        characterPartInfos.Clear();
    }

    /// <summary>Names the model that a slot is to show from now on.</summary>
    private CharacterPartInfo Claim(string partName, string partResourcePath, out bool isWorn)
    {
        var info = GetCharacterPartInfo(partName);
        if (info is null) characterPartInfos.Add(info = new CharacterPartInfo { partName = partName });
        isWorn = info.partObjectList.Count > 0 && info.partResourcePath == partResourcePath;
        info.partResourcePath = partResourcePath;
        return info;
    }

    /// <summary>False without a template; what the slot showed before stays then.</summary>
    private bool PutOn(ActorObject owner, CharacterPartInfo info, SceneObject? template, string path, string? anchorName, int layerId)
    {
        if (template == null)
        {
            // So that it is loaded anew when it is asked for again.
            if (info.partResourcePath == path) info.partResourcePath = "";
            return false;
        }
        DeleteParts(info);
        var partObject = template.Copy();
        var body = owner.GetComponentInChildren<Animator>(includeInactive: true);
        var links = partObject.GetComponentInChildren<CharacterPartRootBone>(includeInactive: true);
        if (string.IsNullOrEmpty(anchorName)) Wear(owner, info, partObject, body, layerId);
        else Hang(info, partObject, FindAnchor(owner, body, anchorName), layerId);
        if (info.partObjectList.Count > 0)
        {
            if (links) info.copyObjects.AddRange(links.CopyObjects(body));
            RefreshRenderPart();
        }
        if (!info.partObjectList.Contains(partObject)) EngineObject.Destroy(partObject);
        return true;
    }

    /// <summary>Moves the pieces of a part onto the skeleton, each below the object that is called like its parent.</summary>
    private void Wear(ActorObject owner, CharacterPartInfo info, SceneObject partObject, Animator? body, int layerId)
    {
        var root = body ? body.Transform : owner.TF;
        foreach (var piece in partObject.GetComponentsInChildren<CharacterPart>(includeInactive: true))
        {
            var parent = piece.Transform.Parent;
            var target = parent is null || parent == partObject.Transform ? root : Utility.FindChildByName(root, parent.Name).Live() ?? root;
            piece.Transform.SetParent(target, keepWorld: false);
            Take(info, piece.Owner, layerId);
        }
    }

    /// <summary>Hangs a part on a place of the body, as it is.</summary>
    private void Hang(CharacterPartInfo info, SceneObject partObject, Transform anchor, int layerId)
    {
        partObject.Transform.SetParent(anchor, keepWorld: false);
        partObject.Transform.SetLocal(default, Quaternion.Identity, Vector3.One);
        Take(info, partObject, layerId);
    }

    private void Take(CharacterPartInfo info, SceneObject part, int layerId)
    {
        info.partObjectList.Add(part);
        SetLayer(part, layerId);
        InitializePartObject(part);
    }

    private static Transform FindAnchor(ActorObject owner, Animator? body, string anchorName) => anchorName switch
    {
        nameof(eTransformAnchorType.Backpack) => owner.FindTransformAnchor(eTransformAnchorType.Backpack),
        nameof(eTransformAnchorType.HeadRing) => owner.FindTransformAnchor(eTransformAnchorType.HeadRing),
        nameof(eTransformAnchorType.Head) => owner.FindTransformAnchor(eTransformAnchorType.Head),
        _ => body ? body.Transform : owner.TF,
    };

    private static void DeleteParts(CharacterPartInfo info)
    {
        foreach (var part in info.partObjectList) EngineObject.DestroyNow(part);
        foreach (var copy in info.copyObjects) EngineObject.DestroyNow(copy);
        info.partObjectList.Clear();
        info.copyObjects.Clear();
    }
}
