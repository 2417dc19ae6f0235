namespace ZovGame;

/// <summary>An input field whose placeholder leaves as soon as it is selected.</summary>
public class InputFieldEx : InputField
{
    protected override void WhenSelected()
    {
        base.WhenSelected();
        Placeholder?.Node.Active = false;
    }

    protected override void WhenDeselected()
    {
        base.WhenDeselected();
        if (Value == "") Placeholder.OrNull()?.Node.Active = true;
    }
}
