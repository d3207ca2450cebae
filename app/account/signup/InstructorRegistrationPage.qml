import Tavello
import Tavello.Account

/// Registers somebody who already uses the program, who then goes on as an instructor.
InstructorRegistrationWizard {
    onFinished: {
        RoleContext.beginAs(Role.Instructor);
        HomeShell.goToSection("instructor_dashboard"); // who taught for an institution before has the same role
        Navigator.pop();
    }
}
