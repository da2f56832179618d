using System.Drawing;
using TBL.LoadingTable;
using UIExtension;

namespace Game;

public sealed partial class LoadingWidget
{
    /// <summary>Chooses a picture and a tip for the world; one without any keeps the last ones.</summary>
    public void ShowLoadingTipAndImage(eWorldType worldType)
    {
        _loadingTip.Show(true);
        _loadingProgress.Show(true);
        if (Array.Find(Loading.Array_, row => row.WorldType == worldType) is not { } row) return;
        SetLoadingTip(row.LodingTipGroup);
        SetLoadingImage(row.LodingImgGroup);
        SetProgress(0);
    }

    public void SetLoadingTip(int groupId)
    {
        var tip = Choose(Array.FindAll(LoadingTip.Array_, row => row.LoadingTipGroup == groupId), row => row.LoadingTipWeight);
        _loadingTip.Text = tip is null ? "" : TextExtension.GetMessageText(tip.LoadingMessageID);
    }

    public void SetLoadingImage(int groupId)
    {
        var image = Choose(Array.FindAll(LoadingImg.Array_, row => row.LoadingImgGroup == groupId), row => row.LoadingImgWeight);
        var texture = image is null ? null : UIManager.LoadAsset<Texture>(image.LoadingImgPath, isBuiltIn: false);
        if (texture == null || _loadingImage == null) return;
        _loadingImage.Texture = texture;
        _loadingImage.Owner.SetActive(true);
        _loadingImage.Part = MiddleOf(texture, _loadingImage.Rect.Width / _loadingImage.Rect.Height);
    }

    /// <summary>The largest part of a picture, around its middle, that has the screen's shape.</summary>
    private static RectangleF MiddleOf(Texture picture, float shape)
    {
        var ownShape = (float)picture.Width / picture.Height;
        var (width, height) = shape > ownShape ? (1f, ownShape / shape) : (shape / ownShape, 1f);
        return new RectangleF((1 - width) / 2, (1 - height) / 2, width, height);
    }

    /// <summary>A row by chance: one of twice the weight comes twice as often, one without weight never.</summary>
    internal static T? Choose<T>(T[] rows, Func<T, int> weightOf) where T : class
    {
        var draw = Dice.Range(0, rows.Sum(weightOf));
        return Array.Find(rows, row => (draw -= weightOf(row)) < 0);
    }
}
