/*
 * Hangs up to two pooled copies of an enchant effect on a body's anchors and remembers the path
 * they came from. The owner asks IsNeedUpdate first, then removes the old effects, loads the new
 * ones and sets their visibility. Loading only adds to the list, so skipping the removal would
 * leave old and new effects showing together.
 */
using System.Numerics;
using TBL.ItemEnchantEffect;
using UIExtension.Table;

namespace Game;

public sealed partial class WeaponEnchantEffect
{
    /// <summary>The effect that is shown now, once in each hand.</summary>
    public sealed class EnchantEffectInfo
    {
        private readonly List<RecycleObject> _effectObjList = [];

        /// <summary>The key of the effect; empty for none.</summary>
        private string effectResourcePath = "";

        /// <summary>
        /// Compares paths, not items or levels: two levels that share a path need no reload, and
        /// the effect plays on.
        /// </summary>
        public bool IsNeedUpdate(int itemId, int itemLevel) => TableExtension.FindEnchantEffectPath(itemId, itemLevel) != effectResourcePath;

        public void LoadEnchantEffect(int itemId, int itemLevel, ActorObject actorObject)
        {
            if (!ItemEnchantEffect.Map_.TryGetValue(itemId, out var row)) return;
            // Remembered before the asset is loaded, so a failed load is not tried again until the
            // path differs or the effects are removed.
            effectResourcePath = TableExtension.FindEnchantEffectPath(itemId, itemLevel);
            if (effectResourcePath.Length == 0) return;
            if (Global.AssetBundleManager.LoadAssetByKey<SceneObject>(effectResourcePath).Live() is not { } effect) return;
            Attach(effect, row.AttachEffectAnchor01, actorObject);
            Attach(effect, row.AttachEffectAnchor02, actorObject);
        }

        /// <summary>Lets the effects die out and go back to their pool.</summary>
        public void RemoveEnchantEffects()
        {
            foreach (var effect in _effectObjList)
                if (effect) effect.Destroy(false);
            _effectObjList.Clear();
            effectResourcePath = "";
        }

        public void EnableDisplay(bool bEnable)
        {
            foreach (var effect in _effectObjList)
            {
                if (!effect) continue;
                effect.GO.SetActive(bEnable);
                // Puts the effect back on its anchor's origin each time it is shown.
                if (bEnable) Center(effect);
            }
        }

        private void Attach(SceneObject effect, eEffectAnchorType anchor, ActorObject actorObject)
        {
            // An anchor of 0 gets no effect, so a row can fill a single hand.
            if (anchor == 0) return;
            if (Global.RecycleManager.GetInstance(effect, actorObject.FindEffectAnchor(anchor), activate: true) is not { } shown) return;
            // Whatever camera sees the body sees it, too.
            shown.GO.SetLayerRecursively((int)actorObject._layer);
            Center(shown);
            _effectObjList.Add(shown);
        }

        private static void Center(RecycleObject effect) => effect.TF.SetLocal(Vector3.Zero, Quaternion.Identity, effect.TF.LocalScale);
    }
}
