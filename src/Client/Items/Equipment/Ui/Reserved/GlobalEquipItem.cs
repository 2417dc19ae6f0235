// Whatever level an artifact's square shows, it answers for the one that the player owns. Nothing asks it.

namespace ZovGame;

public sealed partial class GlobalEquipItem
{
    public int id => Cell.id;
    public Image Icon => Cell.Icon;
    public Text LvText => Cell.LvText;
    public Redpoint redPoint => Cell.redPoint;

    public bool IsGray() => !EquipModule.Instance.CheckHave(id);

    public BigInteger GetCENum() => id == 0 ? 0 : EquipModule.Instance.GetCENum(id, DataModule.GetEquip(id));
}
