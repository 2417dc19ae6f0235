/*
 * Turns ids, star counts and paths into pictures on an image. Apart from SetPicture, the setters
 * work out a path or name and end in SetHeroIcon, which looks it up in the hero item atlas of
 * SpriteResMgr. That atlas must be loaded first, or the image is left without a sprite.
 */
namespace ZovGame;

/// <summary>Puts portraits, equipment, marks and frames on an image.</summary>
public static class UIIconExtension
{
    extension(Image image)
    {
        public void SetHeroIcon(string? path, bool nativeSize = false)
        {
            // Assigned even when nothing is found, so a reused image loses its former picture
            // instead of showing a wrong one.
            image.Sprite = SpriteResMgr.Instance.GetHeroItemSprite(path);
            if (nativeSize) image.TakeNativeSize();
        }

        public void SetSmallIconWithPathId(string pathId, bool nativeSize = false) => image.SetHeroIcon(pathId, nativeSize);

        // Reads BigIconPath, as the big variant does, but leaves the image's position alone.
        public void SetSmallIconWithConfigId(int creatureId, bool nativeSize = false) =>
            image.SetHeroIcon(CreatureData.Get(creatureId).BigIconPath, nativeSize);

        public void SetHeroBigIconWithPathId(string pathId, bool nativeSize = false, float offset = 0)
        {
            image.SetHeroIcon(pathId, nativeSize);
            // Zero means that the position stays as it is; any other offset also sets X to 0.
            if (offset != 0) image.Node.Area!.Anchored = new(0, offset);
        }

        public void SetHeroBigIconWithConfigId(int creatureId, bool nativeSize = false, float offset = 0)
        {
            var row = CreatureData.Get(creatureId);
            image.SetHeroIcon(row.BigIconPath, nativeSize);
            // Unlike the variant with a path, this one moves the image on each call: an offset of
            // 0 falls back to the creature's own Offset_Big.
            image.Node.Area!.Anchored = new(0, offset != 0 ? offset : row.Offset_Big);
        }

        public void SetEquipIconWithConfigId(int equipId, bool nativeSize = false) =>
            image.SetHeroIcon(EquipData.Get(equipId).Icon, nativeSize);

        /// <summary>Element 0 is that of the present main level's enemies.</summary>
        public void SetEleIcon(int element, bool nativeSize = false) =>
            image.SetHeroIcon(PathTools.EleIconNames.ElementAtOrDefault(DataModule.CurLvEnimyEle(element)), nativeSize);

        // Indexed directly, so career must be a valid entry, whereas SetEleIcon turns an index out
        // of range into an empty image.
        public void SetCareerIcon(int career, bool nativeSize = false) => image.SetHeroIcon(PathTools.CareerIconNames[career], nativeSize);

        public void SetStarBgFront(int star, bool nativeSize = false) => image.SetHeroIcon(UITools.StarIconBG(star), nativeSize);

        public void SetStarBgBack(int star, bool nativeSize = false) => image.SetHeroIcon(UITools.StarIconBackBG(star), nativeSize);

        public void SetLargeBgFront(int star, int rare, bool nativeSize = false) =>
            image.SetHeroIcon(UITools.StarBG(star, rare), nativeSize);

        public void SetLargeBgBack(int star, int rare, bool nativeSize = false) =>
            image.SetHeroIcon(UITools.StarBGBack(star, rare), nativeSize);

        /// <summary>Any built-in picture, at its own size.</summary>
        public void SetPicture(string path)
        {
            // Goes through CacheModule and not the atlas, so the path is used unshortened.
            image.Sprite = CacheModule.Instance.LoadResources<Sprite>(path);
            image.TakeNativeSize();
        }
    }
}
