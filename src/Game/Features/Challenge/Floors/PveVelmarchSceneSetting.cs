using System.Collections;

namespace Game;

/// <summary>What changes in the room between the floors: all rooms of the ship are one, with other walls.</summary>
public sealed partial class PveVelmarchSceneSetting : Component
{
    private const float AfterChange = 1;

    [Waiting("The walls of the floors change at once.")]
    [Authored] private Animator? _animator;
    [Authored] private string _animStateName_normal = "";
    [Authored] private string _animStateName_before_material_change = "";
    [Authored] private string _animStateName_after_material_change = "";

    [Waiting("Each floor has walls of its own.")]
    [Authored] private Renderer? _wall;

    /// <summary>By the floors from which on they are seen.</summary>
    [Authored] private WallMaterialInfo[] _wallMaterialInfo = [];

    /// <summary>Puts the walls of a floor in place.</summary>
    public void Init(int floor)
    {
        _wallMaterialInfo = [.. _wallMaterialInfo.OrderBy(static wall => wall._startFloor)];
        Show(Array.FindLast(_wallMaterialInfo, wall => wall._startFloor <= floor) ?? _wallMaterialInfo.LastOrDefault());
    }

    /// <summary>Goes up, and tells whether the walls are new.</summary>
    public void PlayNextStage(int nextFloor, Action<bool>? onFinish) => StartRoutine(PlayNextStageCoroutine(nextFloor, onFinish));

    private IEnumerator PlayNextStageCoroutine(int nextFloor, Action<bool>? onFinish)
    {
        var walls = Array.Find(_wallMaterialInfo, wall => wall._startFloor == nextFloor);
        if (walls is null)
        {
            yield return _animator.PlayOut(Maths.TextHash.Of(_animStateName_normal));
        }
        else
        {
            yield return _animator.PlayOut(Maths.TextHash.Of(_animStateName_before_material_change));
            Show(walls);
            yield return _animator.PlayOut(Maths.TextHash.Of(_animStateName_after_material_change));
        }
        yield return Wait.Seconds(AfterChange);
        onFinish?.Invoke(walls is not null);
    }

    private void Show(WallMaterialInfo? chosen)
    {
        foreach (var walls in _wallMaterialInfo)
            foreach (var part in walls._activateObject) part.SetActive(walls == chosen);
        if (_wall && chosen?._material is var material && material != null) _wall.SharedMaterial = material;
    }
}
