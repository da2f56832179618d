using System.Collections;

namespace Game;

/// <summary>Holds the parts that the pages of most worlds have in common.</summary>
public partial class UIMainHUD : Component
{
    public void OnOpenComplete() => StartRoutine(OpenCompleted());

    private static IEnumerator OpenCompleted()
    {
        HBFrameBufferClear.UpdateGameManager();
        yield return Wait.EndOfFrame;
    }
}
