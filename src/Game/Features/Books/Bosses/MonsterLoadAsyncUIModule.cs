using System.Collections;
using System.Numerics;
using Engine.UI;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>Shows a monster in a screen. While its body is put together a sign says so, and the controls around it wait.</summary>
[Authored]
public partial class MonsterLoadAsyncUIModule : SimpleUIModule
{
    [Authored] private CanvasGroup? _canvasGroup;
    [Authored] private SceneObject? _loadingimg;
    [Authored] private FigureStage _stage = null!;

    /// <summary>Canvas units; the depth does not count.</summary>
    [Authored] private Vector3 _modelSlotOffset;
    [Authored] private Vector3 _modelSlotRotation;

    /// <summary>Of those that are much broader than high.</summary>
    [Authored] private Vector3 _lowModelSlotOffset;
    [Authored] private Vector3 _lowModelSlotRotation;

    /// <summary>A routine of the page that holds the module; it ends when the monster is complete.</summary>
    /// <param name="offset">Where this monster stands beside all others.</param>
    public IEnumerator SetInfo(MonsterRow row, Vector2 offset, float scale)
    {
        OnEnterModule();
        SetCanvasBlock(false);
        SetActiveLoading(true);
        if (!_stage.Show(row, new Vector2(_modelSlotOffset.X, _modelSlotOffset.Y) + offset, _modelSlotRotation, scale)) Log.Error($"There is no body for monster {row.Monster_ID}.");
        while (_stage && _stage.IsDressing) yield return null;
        if (_stage) _stage.LookDownOnLow(new Vector2(_lowModelSlotOffset.X, _lowModelSlotOffset.Y) + offset, _lowModelSlotRotation);
        SetActiveLoading(false);
        SetCanvasBlock(true);
    }

    public override void OnExitModule()
    {
        base.OnExitModule();
        DestroyLoadObject();
    }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        (_canvasGroup, _loadingimg) = (null, null);
    }

    public void DestroyLoadObject()
    {
        if (_stage) _stage.Clear();
    }

    public void SetActiveLoading(bool isActive) => _loadingimg.Show(isActive);

    public void SetCanvasBlock(bool rayblock)
    {
        if (_canvasGroup) _canvasGroup.BlocksHits = rayblock;
    }
}
