using MultiGame;

namespace Game;

public sealed partial class CharacterManager
{
    /// <summary>Makes a body; none when its table has no such row.</summary>
    /// <param name="tblPathID">The row of <see cref="TBL.PathInfoTable.CharacterPath"/>.</param>
    public ActorObject? SpawnActorObject(
        int networkSceneID, eObjectType objectType, eObjectLayer layer, int tblPathID, CharacterAppearanceInfo? appearInfo, string? controllerPath,
        bool useOptimize, bool partsLoadAsync)
    {
        var isCache = objectType is eObjectType.MONSTER or eObjectType.PLAYER or eObjectType.SUMMON;
        var info = new ActorObjectInfo(networkSceneID, objectType, layer, tblPathID, controllerPath, appearInfo, isCache, useOptimize, partsLoadAsync);
        var body = Global.ObjectManager.Create("Actor", info) as ActorObject;
        // A commander says himself how his body is heard; one on a stage has none.
        if (body && layer == eObjectLayer.UIModel) body._animationModule.checkSoundEvent = IsHeardOnStage;
        return body;
    }

    private static eObjectType IsHeardOnStage(out bool isForceExcute)
    {
        isForceExcute = false;
        return eObjectType.NONE;
    }
}
