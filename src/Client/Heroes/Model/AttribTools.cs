/*
 * Sums the values of one genus over a list of attribute ids, and turns attribute rows into
 * localized text. GetAttrDesc uses a row's stored value and GetAttrFomulaDesc one calculated for a
 * level; both then go through GetAttrDescWithParam for the words and Tinted for the optional
 * color.
 */
using static ZovFramework.LocalModule;
using Kind = A_GenusData.StyleEnum;

namespace ZovGame;

/// <summary>The sums and the words of attribute rows.</summary>
public static class AttribTools
{
    /// <summary>The color row of quality 0.</summary>
    const int QualityColors = 10;

    public static float GetAttrValues(Xint[]? ids, int genus) => GetAttrValues(ids?.Select(id => (int)id).ToArray(), genus);

    /// <summary>
    /// Null counts as an empty list, and ids of 0 or below are dropped before the lookup. An id
    /// listed twice is added twice.
    /// </summary>
    public static float GetAttrValues(int[]? ids, int genus) =>
        (ids ?? []).Where(id => id > 0).Select(id => AttributeData.Get(id)).Where(row => row.FTypeNum == genus).Sum(row => (float)row.Value);

    /// <param name="val">An amount, or for some kinds the id of a buff or a skill.</param>
    public static string GetAttrDescWithParam(int genusID, float val, string attrdesc)
    {
        var genus = A_GenusData.Get(genusID);
        string format = Local(genus.Desc);
        string own = attrdesc == "" ? "" : Local(attrdesc);
        // The style also fixes the placeholders: buffs and skills fill {0} name, {1} description,
        // {2} own words; Value and Scale fill {0} amount, {1} own words; other styles ignore val
        // and fill only {0}.
        return genus.Style switch
        {
            Kind.Buff or Kind.AttachBuff => OfBuff(BuffData.Get(Convert.ToInt32(val))),
            Kind.Skill => OfSkill(SkillData.Get(Convert.ToInt32(val))),
            Kind.Value or Kind.Scale => string.Format(Numbers, format, val, own),
            _ => string.Format(format, own),
        };

        string OfBuff(BuffData buff) => string.Format(format, Local(buff.Name), Local(buff.Desc), own);

        string OfSkill(SkillData skill) => string.Format(format, Local(skill.Name), Local(skill.Description), own);
    }

    /// <param name="quality">Whether the words take the color of the attribute's quality.</param>
    public static string GetAttrDesc(int attrID, bool quality)
    {
        var row = AttributeData.Get(attrID);
        return Tinted(GetAttrDescWithParam(row.FTypeNum, row.Value, row.Desc), quality, row.Quality);
    }

    public static string GetAttrFomulaDesc(int attrfomulaID, int level, bool quality)
    {
        var row = AttributeFormulaData.Get(attrfomulaID);
        return Tinted(GetAttrDescWithParam(row.FTypeNum, (float)CalculateTool.CalculateFormula(level, row.Formula, true), row.Desc),
            quality, row.Quality);
    }

    /// <summary>
    /// ColorTextCode is itself a format string that takes the text: quality 3 uses color row 13.
    /// </summary>
    static string Tinted(string text, bool wanted, int quality) =>
        wanted ? string.Format(ColorData.Get(QualityColors + quality).ColorTextCode, text) : text;
}
