/*
 * Wraps a list of LDScene objects so that several levels travel as one.
 */
namespace LevelDesign;

/// <summary>Several levels.</summary>
[Wire(0x1EC7C70E)]
public partial class LDSceneList
{
    public List<LDScene> _SceneList;
}
